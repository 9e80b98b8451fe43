import { afterAll, vi } from 'vitest';

/** The next test file may use the same modules. */
afterAll(() => void vi.restoreAllMocks());

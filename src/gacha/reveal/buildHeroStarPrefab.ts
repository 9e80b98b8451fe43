import { box, picture } from '../../foundation/layout/pieces';

/** One star of whoever arrives. */
export default box('buildHeroStarPrefab', { width: 58, height: 58 }, [picture('sp', '', { width: 58, height: 58 })]);

import type { WebGLRenderer } from 'pixi.js';

const most = 600;

/** Texts of closed screens stay drawn for a while, for they are often shown again. When there are many, the first go. */
export function keepTexts({ canvasText, canvas }: WebGLRenderer): void {
  const letGo = canvasText.decreaseReferenceCount.bind(canvasText);
  const kept = new Set<string>();
  // Whoever leaves a text leaves its hold on it here; one is enough for each.
  canvasText.decreaseReferenceCount = (text) => {
    if (kept.delete(text)) letGo(text);
    kept.add(text);
    if (kept.size <= most) return;
    const [oldest] = kept;
    kept.delete(oldest);
    letGo(oldest);
  };
  // What the chip held is lost.
  canvas.addEventListener('webglcontextrestored', () => {
    for (const text of kept) letGo(text);
    kept.clear();
  });
}

import type { WebGLRenderer } from 'pixi.js';

/** How many texts of closed screens stay drawn, for they are often shown again. When there are more, the first go. */
export const keptTexts = { most: 200 };

export function keepTexts({ canvasText, canvas }: WebGLRenderer): void {
  const letGo = canvasText.decreaseReferenceCount.bind(canvasText);
  const kept = new Set<string>();
  // Whoever leaves a text leaves its hold on it here; one is enough for each.
  canvasText.decreaseReferenceCount = (text) => {
    if (kept.delete(text)) letGo(text);
    kept.add(text);
    if (kept.size <= keptTexts.most) return;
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

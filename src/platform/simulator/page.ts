/** Unit tests run the browser files in Node, where there is no page to draw on. */
export const hasPage = typeof document !== 'undefined';

/** The parameters of the address that the page was opened with. */
export const launchParameters = new URLSearchParams(hasPage ? location.search : '');

export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  style: string,
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const node = document.createElement(tag);
  node.style.cssText = style;
  node.append(...children);
  return node;
}

/** Mobile browsers tint their toolbar with the page's theme colour. */
export function setStatusBar(_isLight: boolean, colour = ''): void {
  const existing = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
  const theme = existing ?? document.head.appendChild(document.createElement('meta'));
  theme.name = 'theme-color';
  theme.content = colour;
}

export function setNavigationBar(_isLight: boolean): void {}

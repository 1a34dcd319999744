/** Browsers on phones paint their own bar in the colour that the page names. */
export function setStatusBar(_isLight: boolean, colour = ''): void {
  const present = document.querySelector<HTMLMetaElement>('meta[name="theme-color"]');
  const theme = present ?? document.head.appendChild(document.createElement('meta'));
  theme.name = 'theme-color';
  theme.content = colour;
}

export function setNavigationBar(_isLight: boolean): void {}

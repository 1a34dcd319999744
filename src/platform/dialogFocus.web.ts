function takeFocus(frame: HTMLElement | null): void {
  if (!frame?.contains(document.activeElement)) frame?.focus({ preventScroll: true });
}

/** Otherwise the first link or button of a dialog would have the focus, and look as if it were chosen. */
export const dialogFocus: object = {
  ref: takeFocus,
  tabIndex: -1,
};

function takeFocus(frame: HTMLElement | null): void {
  if (!frame?.contains(document.activeElement)) frame?.focus({ preventScroll: true });
}

/** Otherwise the dialog's first link or button would get the focus and look selected. */
export const dialogFocus: object = {
  ref: takeFocus,
  tabIndex: -1,
};

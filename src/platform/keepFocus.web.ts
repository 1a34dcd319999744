/** Browsers move the focus on mouse down, before the press. */
export const keepFocus: object = {
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
};

/** In browsers, "on-drag" also fires on programmatic scrolling and would interrupt typing. */
export const listDismissMode = 'none';

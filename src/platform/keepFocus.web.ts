/** A browser moves the focus when the mouse goes down, before there is a press. */
export const keepFocus: object = {
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
};

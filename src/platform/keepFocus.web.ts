/** A browser moves the focus when the mouse goes down, before there is a press. */
export const keepFocus: object = {
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
};

/** Here it would do so too when a list moves by itself, and the field would lose what is typed. */
export const listDismissMode = 'none';

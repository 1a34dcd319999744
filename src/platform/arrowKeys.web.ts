const getSteps = (columns: number): Readonly<Record<string, number>> => ({
  ArrowDown: columns,
  ArrowLeft: -1,
  ArrowRight: 1,
  ArrowUp: -columns,
});

interface GridKeyEvent extends KeyboardEvent {
  currentTarget: HTMLElement;
  target: HTMLElement;
}

/** For the view around a grid of buttons: the arrow keys move the focus from one to the next. */
export const walkByArrowKeys = (columns: number): object => ({
  onKeyDown: (event: GridKeyEvent) => {
    const step = getSteps(columns)[event.key];
    if (!step) return;
    event.preventDefault();
    const cells = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="button"]')];
    cells[cells.indexOf(event.target) + step]?.focus();
  },
});

/** The Tab key stops at one cell of the grid only. */
export const asTabStop = (isTabStop: boolean): object => ({ tabIndex: isTabStop ? 0 : -1 });

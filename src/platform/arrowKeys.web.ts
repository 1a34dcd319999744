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

/** Props for the view around a grid of buttons: the arrow keys move the focus between them. */
export const getArrowKeyProps = (columns: number): object => ({
  onKeyDown: (event: GridKeyEvent) => {
    const step = getSteps(columns)[event.key];
    if (!step) return;
    event.preventDefault();
    const cells = [...event.currentTarget.querySelectorAll<HTMLElement>('[role="button"]')];
    cells[cells.indexOf(event.target) + step]?.focus();
  },
});

/** Only one cell of the grid is a tab stop. */
export const getTabStopProps = (isTabStop: boolean): object => ({ tabIndex: isTabStop ? 0 : -1 });

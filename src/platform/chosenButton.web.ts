/** A browser knows no selected buttons, but a current one among others. */
export const asChosen = (isChosen: boolean): object => (isChosen ? { 'aria-current': true } : {});

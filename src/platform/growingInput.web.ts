export const growingInput = { props: { rows: 1 }, style: { fieldSizing: 'content' } };

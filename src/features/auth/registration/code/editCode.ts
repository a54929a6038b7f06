/**
 * The code after `typed` has come into the box at `index`. Several characters, pasted or filled in by the phone, count from the first
 * box on. None deletes, and what follows moves up.
 */
export const editCode = (code: string, index: number, typed: string) =>
  typed.length > 1 ? typed + code.slice(typed.length) : code.slice(0, index) + typed + code.slice(index + 1);

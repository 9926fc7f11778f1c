// What other features ask of the loans. The feature's own screens take theirs from `store/`.
export { getAllowedPoFinancing } from './store/loan/actions';
export { getFinanceAvailable, getPoFinanceAvailable } from './store/loanAvailable/actions';

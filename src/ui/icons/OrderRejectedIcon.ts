export { OrderDiscardedIcon as OrderRejectedIcon } from './OrderDiscardedIcon';

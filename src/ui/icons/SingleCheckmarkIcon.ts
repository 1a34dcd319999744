export { CheckmarkIcon as SingleCheckmarkIcon } from './CheckmarkIcon';

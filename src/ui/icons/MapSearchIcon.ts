export { LocationIcon as MapSearchIcon } from './LocationIcon';

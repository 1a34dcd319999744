import { defineTopic } from '@/core/eventBus';
import type { Position } from '@/vocabulary/basics';

/** Every mounted detail map fits its own positions again. */
export const FIT_DETAIL_MAP_TO_POSITIONS = defineTopic('fitDetailMapToCoordinates');

export const FIT_MAIN_MAP_TO_ADDRESS_ID = defineTopic<string>('fitMainMapToAddressId');
export const FIT_MAIN_MAP_TO_LOCATION_ID = defineTopic<string>('fitMainMapToLocationId');
export const FIT_MAIN_MAP_TO_OBJECT_ID = defineTopic<string>('fitMainMapToObjectId');
export const FIT_MAIN_MAP_TO_OBJECTS = defineTopic('fitMainMapToObjects');
export const FIT_MAIN_MAP_TO_POSITIONS =
  defineTopic<readonly Position[]>('fitMainMapToCoordinates');

import * as s from './schema';

/** A geographic position in degrees. */
export const positionPropType = s.record({
  latitude: s.required(s.number),
  longitude: s.required(s.number),
});
export type Position = s.RecordOf<typeof positionPropType>;

/** The ready text of a place: a street address or a place name. */
export const locationDescriptionPropType = s.record({ address: s.text, params: s.object });
export type LocationDescription = s.RecordOf<typeof locationDescriptionPropType>;

/** A place told by a known place near it: `type` names the phrase, `params` fill it. */
export const positionDescriptionPropType = s.record({ params: s.object, type: s.text });
export type PositionDescription = s.RecordOf<typeof positionDescriptionPropType>;

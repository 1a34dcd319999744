import * as s from './schema';

/** A geographic position in degrees. */
export const positionPropType = s.record({
  latitude: s.required(s.number),
  longitude: s.required(s.number),
});
export type Position = s.RecordOf<typeof positionPropType>;

/** A display-ready street address or place name. */
export const locationDescriptionPropType = s.record({ address: s.text, params: s.object });
export type LocationDescription = s.RecordOf<typeof locationDescriptionPropType>;

/** A position relative to a nearby known place: `type` selects the phrase and `params` fill it. */
export const positionDescriptionPropType = s.record({ params: s.object, type: s.text });
export type PositionDescription = s.RecordOf<typeof positionDescriptionPropType>;

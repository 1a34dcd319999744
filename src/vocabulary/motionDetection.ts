/*
 * Holds whether motion detection is enabled for an object, with its control flags.
 */
import * as s from './schema';

export const objectMotionDetectionPropType = s.record({
  controlFlags: s.listOf(s.text),
  enabled: s.boolean,
});
export type ObjectMotionDetection = s.RecordOf<typeof objectMotionDetectionPropType>;

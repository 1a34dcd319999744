import * as s from './schema';

export const applicationPropType = s.record({
  applicationId: s.text,
  name: s.text,
  sortOrder: s.number,
  stringCode: s.text,
});
export type Application = s.RecordOf<typeof applicationPropType>;

export const applicationGroupPropType = s.record({
  applicationGroupId: s.text,
  applications: s.listOf(applicationPropType),
  name: s.text,
  stringCode: s.text,
});
export type ApplicationGroup = s.RecordOf<typeof applicationGroupPropType>;

import { Keyboard } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { createSelector, createStructuredSelector } from 'reselect';
import { requestAddresses } from '@/addresses/state/addresses';
import { requestAddressGroupAddresses } from '@/addresses/state/addressGroupAddresses';
import { publish } from '@/core/eventBus';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { navigationService } from '@/navigation/model/navigationService';
import { useObjectsData } from '@/objects/widgets/useObjectsData';
import { useTheme } from '@/theme/ThemeContext';
import { ArrowRightIcon } from '@/ui/icons/ArrowRightIcon';
import { SearchIcon } from '@/ui/icons/SearchIcon';
import { GroupedList } from '@/ui/lists/GroupedList';
import type { GroupedRow } from '@/ui/lists/groupRows';
import { ListNotice } from '@/ui/lists/ListNotice';
import { StyledListStickyHeader } from '@/ui/lists/StyledListStickyHeader';
import { useListResult } from '@/ui/lists/useListResult';
import { requestLocations, selectLocationsStatus } from '../../state/locations';
import { selectMapAddressesLoadStatus } from '../../state/mapAddresses';
import { selectMapModuleSearchTerm } from '../../state/mapModule';
import { selectFleetLoadStatus } from '../../state/mapObjects';
import { SEARCH_SECTIONS, type SearchSection } from './searchSections';

interface Result {
  id: string;
  section: SearchSection;
}

/** The rows of a collapsed section. */
const MAX_LIST_COUNT = 5;
/** Long enough for the map to be back on the screen. */
const FIT_DELAY = 500;

let fitTimer: ReturnType<typeof setTimeout> | undefined;

/** The map centres on a new selection by itself; this covers choosing the same one again. */
function scheduleFit({ id, section }: Result): void {
  clearTimeout(fitTimer);
  fitTimer = setTimeout(() => publish(section.fitTopic, id), FIT_DELAY);
}

function SectionHeader({ section }: { section: SearchSection }) {
  const { listStickyHeaderIconFill: fill } = useTheme();
  const { translate } = useIntl();
  const dispatch = useDispatch();
  const showAll = useSelector(section.selectShowAll);
  const isLong = useSelector((state: State) => section.selectIds(state).length > MAX_LIST_COUNT);
  return (
    <StyledListStickyHeader
      badge1={useSelector(section.selectCounter)}
      text1={translate(useSelector(section.selectTitle))}
      {...(isLong && {
        icon2: <ArrowRightIcon fill={fill} height="22" rotation={showAll ? -90 : 90} width="22" />,
        onPress: () => dispatch(section.toggleShowAll()),
        text2: translate(showAll ? 'cvl_collapse' : 'cvl_show_all'),
      })}
    />
  );
}

function ResultRow({ id, section, ...props }: Result & { isLast: boolean; searchTerm: string }) {
  const dispatch = useDispatch();
  return (
    <section.Row
      {...props}
      id={id}
      isSelected={useSelector(section.selectSelectedId) === id}
      onSelectionChange={() => {
        Keyboard.dismiss();
        dispatch(section.changeSelectedId(id));
        navigationService.navigateToMain('map');
        scheduleFit({ id, section });
      }}
    />
  );
}

const createSelectResults = (section: SearchSection) =>
  createSelector(
    [section.selectIsAllowed, section.selectIds, section.selectShowAll],
    (isAllowed, ids, showAll): Result[] =>
      isAllowed
        ? ids.slice(0, showAll ? undefined : MAX_LIST_COUNT).map((id) => ({ id, section }))
        : [],
  );

const selectSearch = createStructuredSelector({
  query: selectMapModuleSearchTerm,
  results: createSelector(SEARCH_SECTIONS.map(createSelectResults), (...lists) => lists.flat()),
  searchTerm: selectMapModuleSearchTerm,
  status: selectLocationsStatus,
});

export function MapSearchResultsConnected() {
  const dispatch = useDispatch();
  const { list, listNumber, results, searchTerm, status } = useListResult<
    ReturnType<typeof selectSearch>,
    GroupedRow<Result>
  >(useSelector(selectSearch));
  const fleet = useSelector(selectFleetLoadStatus);
  const addresses = useSelector(selectMapAddressesLoadStatus);
  const hasFailed = [addresses, fleet, status].includes('failed');
  const requestFleet = useObjectsData({ reuse: true });
  const retry = () => {
    if (status === 'failed') dispatch(requestLocations(searchTerm));
    if (fleet === 'failed') requestFleet();
    if (addresses === 'failed') {
      dispatch(requestAddresses());
      dispatch(requestAddressGroupAddresses());
    }
  };
  return (
    <>
      {fleet === 'failed' && results.length > 0 && (
        <ListNotice textKey="app_vehicle_search_failed" />
      )}
      {status === 'failed' && results.length > 0 && (
        <ListNotice textKey="app_location_search_failed" />
      )}
      <GroupedList<Result>
        getGroupKey={({ section }) => section.name}
        getKey={({ id, section }) => `${section.name}-${id}`}
        hasFailed={hasFailed}
        isFetching={!hasFailed && (status === 'pending' || [addresses, fleet].includes('loading'))}
        items={results}
        key={listNumber}
        noDataIcon={SearchIcon}
        noDataStringCode="cvl_no_search_results"
        onRefresh={hasFailed ? retry : undefined}
        ref={list}
        renderHeader={([{ section }]) => <SectionHeader section={section} />}
        renderItem={(result, isLast) => (
          <ResultRow {...result} isLast={isLast} searchTerm={searchTerm} />
        )}
        testId="map-search-results"
      />
    </>
  );
}

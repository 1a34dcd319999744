import type { ComponentType } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectAddressesData } from '@/addresses/state/addresses';
import { combineStrings } from '@/core/strings';
import { useIntl } from '@/intl/model/useIntl';
import { TripModeIcon } from '@/objects/widgets/TripModeIcon';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles, useTheme } from '@/theme/ThemeContext';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { DestinationIcon } from '@/ui/icons/DestinationIcon';
import { DrivingDirectionIcon } from '@/ui/icons/DrivingDirectionIcon';
import { ExcessiveCorneringIcon } from '@/ui/icons/ExcessiveCorneringIcon';
import type { IconProps } from '@/ui/icons/Icon';
import { PlayIcon } from '@/ui/icons/PlayIcon';
import { StyledListItem } from '@/ui/lists/StyledListItem';
import { StyledListItemText } from '@/ui/lists/StyledListItemText';
import type { TripRecord } from '@/vocabulary/trips';
import { getTripTexts, translateTripMode } from '../model/formatTrip';
import { isBusinessTrip, isCurrentTraceDrivingTrip } from '../model/trips';

interface TripsListItemProps {
  isLast: boolean;
  isSelected: boolean;
  onSelectionChange: (tripId: string) => void;
  searchTerm: string;
  trip: TripRecord;
}

/** At the default font size. */
const DIGIT_WIDTH = 8;
const LONGEST_TIME = new Date(2000, 0, 1, 22, 59);

const createStyles = (theme: Theme) => {
  const gap = px(theme.gridGutter);
  const badgeSize = px(theme.tripItemIconWidth);
  return StyleSheet.create({
    line: { alignItems: 'center', flexDirection: 'row', gap },
    body: { paddingBottom: 4 },
    time: { color: theme.listItemTitleColor, textAlign: 'right' },
    place: { color: theme.listItemTitleColor, flex: 1 },
    icon: { alignItems: 'center', height: badgeSize, justifyContent: 'center', width: badgeSize },
    badge: {
      backgroundColor: theme.tripItemIconBackground,
      borderRadius: px(theme.tripItemIconBorderRadius),
      boxShadow: `0 1px 3px ${theme.tripItemIconBoxShadowColor}`,
    },
    link: {
      alignSelf: 'stretch',
      backgroundColor: theme.tripItemIconSeparatorBackground,
      marginHorizontal: badgeSize / 2 - 1,
      minHeight: 30,
      width: 2,
    },
    facts: { columnGap: gap, flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
    fact: { alignItems: 'center', flexDirection: 'row', gap: 4, minWidth: '42%' },
    duration: { color: theme.tripItemDurationColor },
    distance: { color: theme.tripItemDistanceColor },
  });
};

/** Puts the date of a trip that began on another day on a line of its own. */
function useStartTime(startTime: TripRecord['startTime'], text: string) {
  const { formatTime } = useIntl();
  const time = formatTime(startTime);
  const date = text.slice(0, -time.length).trim();
  // Dots are narrow, so "26.12." fits where a time does.
  const length = Math.max(formatTime(LONGEST_TIME).length, date.replace('.', '').length);
  return {
    lines: date ? `${date}\n${time}` : time,
    width: length * DIGIT_WIDTH * useWindowDimensions().fontScale,
  };
}

interface StopProps {
  hasBadge?: boolean;
  Icon: ComponentType<IconProps>;
  place: string;
  searchTerm: string;
  time: string;
  timeWidth: number;
}

function Stop({ hasBadge = true, Icon, place, searchTerm, time, timeWidth }: StopProps) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  return (
    <View style={styles.line}>
      <StyledListItemText searchTerm={searchTerm} style={[styles.time, { width: timeWidth }]}>
        {time}
      </StyledListItemText>
      <View style={[styles.icon, hasBadge && styles.badge]}>
        <Icon
          fill={hasBadge ? theme.tripItemIconFill : theme.listItemTextColorActive}
          height="15"
          width="15"
        />
      </View>
      <StyledListItemText numberOfLines={1} searchTerm={searchTerm} style={styles.place}>
        {place}
      </StyledListItemText>
    </View>
  );
}

/** A trip as a timeline, from its start at the bottom to its end at the top. */
export function TripsListItem({ searchTerm, trip, ...props }: TripsListItemProps) {
  const styles = useStyles(createStyles);
  const theme = useTheme();
  const { localize, translate } = useIntl();
  const texts = localize(getTripTexts, trip, useSelector(selectAddressesData));
  const { lines: startTime, width: timeWidth } = useStartTime(trip.startTime, texts.startTime);
  const hasEnded = !isCurrentTraceDrivingTrip(trip);
  const factIcon = {
    fill: theme.tripDetailIconFill,
    height: theme.tripDetailIconHeight,
    width: theme.tripDetailIconWidth,
  };
  const label = [
    `${translate('mdx_departure')} ${texts.startTime} ${texts.startLocation}`,
    hasEnded
      ? `${translate('mdx_arrival')} ${texts.endTime} ${texts.endLocation}`
      : translate('cvl_moving'),
    texts.duration,
    texts.distance,
    localize(translateTripMode, trip.tripMode, ''),
  ];
  return (
    <StyledListItem
      {...props}
      accessibilityLabel={combineStrings(label, ', ')}
      onSelectionChangeProperty={trip.tripId ?? ''}
      renderBody={() => (
        <View style={styles.body}>
          <Stop
            hasBadge={hasEnded}
            Icon={hasEnded ? DestinationIcon : DrivingDirectionIcon}
            place={texts.endLocation}
            searchTerm={searchTerm}
            time={texts.endTime}
            timeWidth={timeWidth}
          />
          <View style={styles.line}>
            <View style={{ width: timeWidth }} />
            <View style={styles.link} />
            <View style={styles.facts}>
              <View style={styles.fact}>
                <ClockIcon {...factIcon} />
                <StyledListItemText searchTerm={searchTerm} style={styles.duration}>
                  {texts.duration}
                </StyledListItemText>
              </View>
              <View style={styles.fact}>
                <ExcessiveCorneringIcon {...factIcon} />
                <StyledListItemText searchTerm={searchTerm} style={styles.distance}>
                  {texts.distance}
                </StyledListItemText>
              </View>
            </View>
            <View style={styles.icon}>
              <TripModeIcon
                fill={
                  isBusinessTrip(trip) ? theme.tripModeIconFillBusiness : theme.tripModeIconFill
                }
                size="24"
                tripMode={trip.tripMode}
              />
            </View>
          </View>
          <Stop
            Icon={PlayIcon}
            place={texts.startLocation}
            searchTerm={searchTerm}
            time={startTime}
            timeWidth={timeWidth}
          />
        </View>
      )}
      showFigure={false}
      testId="trips-list-item"
    />
  );
}

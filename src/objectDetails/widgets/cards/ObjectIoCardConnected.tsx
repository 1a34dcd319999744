/*
 * Lists the inputs and outputs of an object and lets the user switch the outputs. A press
 * dispatches the command and tells the card through onSwitch, which then requests the outputs at
 * intervals. Until the outcome is known, a pending state from the store covers the reported one;
 * once it is gone, the row shows the reported state again.
 */
import { type ComponentType, type ReactNode, useContext, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { hasPerformObjectFunctionsControlFlag } from '@/account/model/recordPermissions';
import type { State } from '@/core/types';
import { useIntl } from '@/intl/model/useIntl';
import { isAsset } from '@/objects/model/objectClasses';
import { createSelectObjectByObjectId } from '@/objects/state/enrichedObjects';
import { createSelectObjectInputsByObjectId } from '@/objects/state/objectInputs';
import {
  createSelectObjectOutputsByObjectId,
  createSelectPendingObjectOutput,
  requestObjectOutputsByObjectId,
  switchOffObjectOutput,
  switchOnObjectOutput,
} from '@/objects/state/objectOutputs';
import { InputIcon } from '@/ui/icons/InputIcon';
import { OutputIcon } from '@/ui/icons/OutputIcon';
import type { PortIconProps } from '@/ui/icons/PortIcon';
import { PtoIcon } from '@/ui/icons/PtoIcon';
import { getStyledCardRows } from '@/ui/layout/getStyledCardRows';
import { LabelledCardRow } from '@/ui/layout/LabelledCardRow';
import { ScreenFocusContext } from '@/ui/layout/ScreenFocusContext';
import { StyledCardRow } from '@/ui/layout/StyledCardRow';
import { StyledCardRowIcon } from '@/ui/layout/StyledCardRowIcon';
import { StyledCardRowLabel } from '@/ui/layout/StyledCardRowLabel';
import { StyledCardRowText } from '@/ui/layout/StyledCardRowText';
import { StyledSplitCardContainer } from '@/ui/layout/StyledSplitCardContainer';
import { TitledCard } from '@/ui/layout/TitledCard';
import {
  IO_PORT_STATES,
  IO_PORT_TYPES,
  type IoPortType,
  type ObjectInput,
  type ObjectOutput,
} from '@/vocabulary/objectPorts';
import { toTrimmedString } from '../../model/objectDetails';
import { formatPortLabel, formatPortState } from '../../model/ports';
import { CommandSwitch } from './CommandSwitch';

/**
 * The Record type demands an icon for every port type, so a new type does not compile until it has
 * one here.
 */
const ICONS: Readonly<Record<IoPortType, ComponentType<PortIconProps>>> = {
  INPUT: InputIcon,
  OUTPUT: OutputIcon,
  PTO: PtoIcon,
};

interface PortRowProps {
  port: ObjectInput;
  showSeparator?: boolean;
  /** Replaces the plain state. */
  status?: ReactNode;
}

/**
 * Shared by inputs and outputs. A port without a type gets no icon, and every state other than ON,
 * including a missing one, draws the icon as inactive.
 */
function PortRow({ port, showSeparator, status }: PortRowProps) {
  const { localize } = useIntl();
  const Icon = port.type ? ICONS[port.type] : undefined;
  const isActive = port.state === IO_PORT_STATES.ON;
  return (
    <StyledSplitCardContainer showSeparator={showSeparator}>
      <StyledCardRow
        icon={Icon && <StyledCardRowIcon icon={<Icon isActive={isActive} />} />}
        label={<StyledCardRowLabel>{localize(formatPortLabel, port)}</StyledCardRowLabel>}
      >
        <StyledCardRowText numberOfLines={2}>{toTrimmedString(port.name)}</StyledCardRowText>
      </StyledCardRow>
      <LabelledCardRow labelKey="cvl_status">
        {status ?? <StyledCardRowText>{localize(formatPortState, port)}</StyledCardRowText>}
      </LabelledCardRow>
    </StyledSplitCardContainer>
  );
}

interface OutputRowProps {
  objectId: string;
  /**
   * Called after the command is dispatched, so that the card starts refreshing.
   */
  onSwitch: () => void;
  output: ObjectOutput;
  showSeparator?: boolean;
}

function OutputRowConnected({ objectId, onSwitch, output, showSeparator }: OutputRowProps) {
  const dispatch = useDispatch();
  const { localize } = useIntl();
  // A missing index counts as 0 for the pending state and for the command alike, so both refer to
  // the same output.
  const index = output.index ?? 0;
  const pending = useSelector(createSelectPendingObjectOutput(objectId, index));
  // With a reported OFF and a pending ON the row shows ON, dimmed. If the command fails, pending
  // becomes undefined and OFF returns without any reset here. The type is set to OUTPUT whatever
  // the record says, so label and icon fit.
  const port = { ...output, state: pending ?? output.state, type: IO_PORT_TYPES.OUTPUT };
  // The permission is read from the output itself, so outputs of one object can differ in whether
  // they may be switched.
  const status = (
    <CommandSwitch
      accessibilityLabel={toTrimmedString(port.name) || localize(formatPortLabel, port)}
      disabled={!hasPerformObjectFunctionsControlFlag(output)}
      isDimmed={pending !== undefined}
      onChange={(isOn) => {
        // isOn is the wanted state, because CommandSwitch hands over the opposite of the value it
        // shows.
        dispatch((isOn ? switchOnObjectOutput : switchOffObjectOutput)(objectId, index));
        onSwitch();
      }}
      text={localize(formatPortState, port)}
      value={port.state === IO_PORT_STATES.ON}
    />
  );
  return <PortRow port={port} showSeparator={showSeparator} status={status} />;
}

/**
 * In milliseconds, so 10 seconds between two requests.
 */
const REFRESH_INTERVAL = 10_000;

export function ObjectIoCardConnected({ objectId }: { objectId: string }) {
  const dispatch = useDispatch();
  const isShown = useContext(ScreenFocusContext);
  // Holds the id of the switched object rather than a flag, so showing another object ends the
  // refreshing without a reset.
  const [switchedObjectId, setSwitchedObjectId] = useState('');
  const mayChange = isShown && switchedObjectId === objectId;
  // Runs while the screen has focus and an output of this object was switched. Switching again
  // leaves the dependencies unchanged, so the timer neither restarts nor doubles; losing focus,
  // another object or unmounting clears it.
  useEffect(() => {
    if (!mayChange) return;
    // A vehicle may apply a command long after the service has accepted it.
    const refresh = () => dispatch(requestObjectOutputsByObjectId(objectId));
    const timer = setInterval(refresh, REFRESH_INTERVAL);
    return () => clearInterval(timer);
  }, [dispatch, mayChange, objectId]);

  // The lists are undefined until they have loaded and then count as empty, so the card stays away
  // until there is a port to show.
  const inputs = useSelector(createSelectObjectInputsByObjectId(objectId)) ?? [];
  const outputs = useSelector(createSelectObjectOutputsByObjectId(objectId)) ?? [];
  // Selects the boolean instead of the object, so updates to the object, such as a new speed, do
  // not render the card again.
  const isAssetObject = useSelector((state: State) =>
    isAsset(createSelectObjectByObjectId(objectId)(state)),
  );
  // Stands below all hooks, which must run on every render, even when there is no card.
  if (inputs.length + outputs.length === 0) return null;
  return (
    <TitledCard
      testId="object-io-card"
      titleKey={isAssetObject ? 'cvl_inputs' : 'cvl_inputs_outputs'}
    >
      {getStyledCardRows([
        ...inputs.map((input) => <PortRow key={input.index} port={input} />),
        ...outputs.map((output) => (
          <OutputRowConnected
            key={output.index}
            objectId={objectId}
            onSwitch={() => setSwitchedObjectId(objectId)}
            output={output}
          />
        )),
      ])}
    </TitledCard>
  );
}

import { useFlashListContext } from '@shopify/flash-list';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

type ListCellProps = ComponentProps<typeof View> & { index: number };

/**
 * The container of a row. Its size can be reported after the list has become shorter, and FlashList
 * throws for a row that it no longer has (https://github.com/Shopify/flash-list/issues/2291).
 */
export function ListCell({ onLayout, ...props }: ListCellProps) {
  const list = useFlashListContext();
  return (
    <View
      {...props}
      onLayout={(event) => {
        if (list?.getRef()?.getLayout(props.index)) onLayout?.(event);
      }}
    />
  );
}

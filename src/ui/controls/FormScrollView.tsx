import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import {
  type LayoutChangeEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  TextInput,
  View,
  type ViewInstance,
} from 'react-native';
import { listDismissMode } from '@/platform/keepFocus';
import type { Theme } from '@/theme/defaultTheme';
import { px } from '@/theme/px';
import { useStyles } from '@/theme/ThemeContext';
import { READABLE_WIDTH } from '@/ui/layout/StyledTabContent';

export interface FormScrollViewRef {
  scrollToTop: () => void;
}

interface FormScrollViewProps {
  children: ReactNode;
  ref?: Ref<FormScrollViewRef>;
}

/** The space kept free below the focused field. */
const FIELD_MARGIN = 24;

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    page: { backgroundColor: theme.formGroupBackgroundColor, flex: 1 },
    content: {
      alignSelf: 'center',
      maxWidth: READABLE_WIDTH,
      padding: 1.5 * px(theme.gridGutter),
      width: '100%',
    },
  });

/** The body of a long form. When the keyboard shrinks it, it keeps the focused field in view. */
export function FormScrollView({ children, ref }: FormScrollViewProps) {
  const styles = useStyles(createStyles);
  const scrollView = useRef<ScrollViewInstance>(null);
  const content = useRef<ViewInstance>(null);
  const offset = useRef(0);
  useImperativeHandle(ref, () => ({ scrollToTop: () => scrollView.current?.scrollTo({ y: 0 }) }));

  const revealFocusedField = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // Browsers lack this function, and reveal the field by themselves.
    const field = TextInput.State.currentlyFocusedInput?.();
    if (!field || !content.current) return;
    field.measureLayout(content.current, (_left, top, _width, height) => {
      const y = top + height + FIELD_MARGIN - layout.height;
      if (y > offset.current) scrollView.current?.scrollTo({ y });
    });
  };

  return (
    <ScrollView
      keyboardDismissMode={listDismissMode}
      keyboardShouldPersistTaps="handled"
      onLayout={revealFocusedField}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }}
      ref={scrollView}
      scrollEventThrottle={16}
      style={styles.page}
    >
      <View collapsable={false} ref={content} style={styles.content}>
        {children}
      </View>
    </ScrollView>
  );
}

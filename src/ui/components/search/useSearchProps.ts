import { type ComponentRef, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { springConfig } from '~/ui/components/animation/springConfig';
import { debounce } from './debounce';

type Options = {
  /** How long typing has to pause, in ms, before the query follows. Fixed at the first drawing. */
  debounceWait?: number;
  /** The field lies in a strip of its own below the bar. */
  inputPositionBelowHeader?: boolean;
  enabledSearchFeature?: boolean;
  /** A button opens the search; otherwise the field is always there, and its focus opens it. */
  toggleSearchEnabled?: boolean;
  onOpenSearch?: () => void;
  onCloseSearch?: () => void;
  onSearchFilterPress?: () => void;
};

type Focusable = { focus: (options?: { preventScroll: boolean }) => void };

const getProgressAnimation = (isOpen: boolean, inputPositionBelowHeader: boolean) => {
  if (inputPositionBelowHeader) {
    return isOpen ? withTiming(1, { duration: 200 }) : withTiming(0, { duration: 120 });
  }
  return isOpen
    ? withSpring(1, springConfig({ stiffness: 800, damping: 600 }))
    : withSpring(0, springConfig({ stiffness: 600, damping: 200 }));
};

/** The state of a screen's search, which header, content, results and field share. */
export const useSearchProps = ({
  debounceWait = 300,
  inputPositionBelowHeader = false,
  enabledSearchFeature = true,
  toggleSearchEnabled = false,
  onOpenSearch,
  onCloseSearch,
  onSearchFilterPress,
}: Options = {}) => {
  const [active, setActive] = useState(false);
  const [searchQuery, setSearchQuery] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const inputRef = useRef<ComponentRef<typeof TextInput>>(null);
  const activeSearchAnimatedValue = useSharedValue(0);
  // Opening focuses the field, whose focus opens the search: before anything is drawn again.
  const isOpen = useRef(false);

  const [applyQuery] = useState(() => {
    const applyLater = debounce(setSearchQuery, debounceWait);
    return Object.assign(debounceWait > 0 ? applyLater : (text: string) => setSearchQuery(text), {
      cancel: applyLater.cancel,
    });
  });
  useEffect(() => applyQuery.cancel, [applyQuery]);

  useEffect(() => {
    activeSearchAnimatedValue.set(getProgressAnimation(active, inputPositionBelowHeader));
  }, [activeSearchAnimatedValue, active, inputPositionBelowHeader]);

  const focusInput = () => {
    // The field may still be on its way into the screen, and a browser would scroll to it.
    (inputRef.current as Focusable | null)?.focus({ preventScroll: true });
  };

  const emptyQuery = () => {
    applyQuery.cancel();
    setSearchQuery('');
    inputRef.current?.clear();
  };

  return {
    activeSearchAnimatedValue,
    active,
    searchQuery,
    isFocused,
    inputRef,
    inputPositionBelowHeader,
    enabledSearchFeature,
    toggleSearchEnabled,
    onSearchFilterPress,
    openSearch: () => {
      if (!isOpen.current) {
        isOpen.current = true;
        setActive(true);
        onOpenSearch?.();
      }
      focusInput();
    },
    closeSearch: () => {
      isOpen.current = false;
      setActive(false);
      inputRef.current?.blur();
      emptyQuery();
      onCloseSearch?.();
    },
    onSearchInputChange: (text: string) => {
      applyQuery(text);
    },
    onInputFocus: () => {
      isOpen.current = true;
      setIsFocused(true);
      setActive(true);
    },
    onInputBlur: () => setIsFocused(false),
    onClearText: () => {
      emptyQuery();
      focusInput();
    },
  };
};

export type SearchProps = ReturnType<typeof useSearchProps>;

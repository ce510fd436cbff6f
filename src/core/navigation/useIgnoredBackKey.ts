import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { backKey } from '~/platform/linking/backKey';

/** For scenes that somebody waits for: the phone's back key must not lead past them. */
export const useIgnoredBackKey = () => {
  useFocusEffect(useCallback(() => backKey.subscribe(() => true), []));
};

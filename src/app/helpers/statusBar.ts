import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StatusBar } from 'react-native';

/** Whether the bar's content is light, for a dark screen, or dark. */
export const setThemedStatusBarStyle = (style: string, animated = true) => {
  StatusBar.setBarStyle(style === 'light' ? 'light-content' : 'dark-content', animated);
};

export const useFocusAwareStatusBar = (style: string, animated = true) => {
  const navigation = useNavigation();
  useEffect(
    () => navigation.addListener('focus', () => setThemedStatusBarStyle(style, animated)),
    [navigation, style, animated],
  );
};

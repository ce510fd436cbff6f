import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useAppNavigation } from './useAppNavigation';

/**
 * Hands an answer to whoever opened the scene, and closes it. What comes later is ignored: a second
 * tap while the scene leaves, or a check that ends after the customer has gone. It would change a
 * form unasked, and close the screen beneath.
 */
export const useSceneAnswer = () => {
  const navigation = useNavigation();
  const { navigateGoBack } = useAppNavigation();
  const isLeaving = useRef(false);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        isLeaving.current = true;
      }),
    [navigation],
  );

  return (giveAnswer?: () => void) => {
    if (!isLeaving.current) {
      isLeaving.current = true;
      giveAnswer?.();
      navigateGoBack();
    }
  };
};

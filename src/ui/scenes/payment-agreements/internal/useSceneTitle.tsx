import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { HeaderTitle } from '~/ui/components/headers/HeaderTitle';

/** For scenes whose title depends on what they are opened for. */
export const useSceneTitle = (title: string) => {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <HeaderTitle title={title} /> });
  }, [navigation, title]);
};

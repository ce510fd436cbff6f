import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { Ruler } from '~/ui/components/scene/Ruler';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { MountTransitionController } from '~/ui/components/transitions/MountTransitionController';
import { Page } from '~/ui-catalog/kit/TransitionPage';

let lastId = 10;

const createScreen = (id: number, rotation = 0) => ({ id, payload: { title: `${id}`, rotation } });

export const UICatalogMountTransitionController = () => {
  const [screens, setScreens] = useState<ReturnType<typeof createScreen>[]>([]);
  const replace = (...ids: number[]) => setScreens(ids.map((id) => createScreen(id)));
  const add = () => {
    lastId += 1;
    setScreens([...screens, createScreen(lastId)]);
  };
  const rotate = () =>
    setScreens(screens.map(({ id, payload }) => createScreen(id, payload.rotation + 10)));

  return (
    <SceneBackground navHeaderTop>
      <ScrollView contentContainerStyle={{ height: screens.length * 50 + 60 }}>
        <MountTransitionController
          screens={screens}
          renderScreen={({ id, payload, index }, dismissed, removeScreen) => (
            <Page
              key={id}
              id={id}
              payload={payload}
              index={index}
              dismissed={dismissed}
              removeScreen={removeScreen}
            />
          )}
        />
      </ScrollView>
      <View style={[styles.bar, { backgroundColor: colorScheme.staticColors.white.color }]}>
        {screens.map(({ id }) => (
          <ButtonShy
            key={id}
            icon="minus"
            title={`remove ${id}`}
            onPress={() => setScreens(screens.filter((screen) => screen.id !== id))}
          />
        ))}
        <Ruler />
        <View style={styles.lists}>
          <ButtonShy title="Update props" onPress={rotate} />
          <ButtonShy icon="plus" title="Add" onPress={add} />
          <ButtonShy title="[1,2,3]" onPress={() => replace(1, 2, 3)} />
          <ButtonShy title="[1,3,4]" onPress={() => replace(1, 3, 4)} />
          <ButtonShy title="[1]" onPress={() => setScreens([createScreen(1, 1)])} />
          <ButtonShy title="[]" onPress={() => replace()} />
        </View>
        <Ruler />
      </View>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  lists: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});

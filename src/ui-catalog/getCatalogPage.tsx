/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react';
import { createLazyComponent } from '~/ui/components/loading/createLazyComponent';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SceneLoading } from '~/ui/navigation5/stacks/SceneLoading';
import { ScenePlaceholder } from '~/ui/navigation5/stacks/ScenePlaceholder';

type PageModule = Readonly<Record<string, ComponentType | undefined>>;

/** Finds whatever lies in the folder, so that a new page needs no entry here. */
const getPages = () => require.context('./pages', false, /\.tsx$/, 'lazy');

const loadPage = async (name: string): Promise<ComponentType> => {
  const pages = getPages();
  const file = `./${name}.tsx`;
  if (!pages.keys().includes(file)) {
    return () => (
      <SceneBackground navHeaderTop>
        <ScenePlaceholder sceneType={name} />
      </SceneBackground>
    );
  }
  const Page = ((await pages(file)) as PageModule)[name];
  if (!Page) {
    throw new Error(`pages/${name}.tsx exports no ${name}`);
  }
  return Page;
};

/** The component that stands for a page; the page itself loads at its first visit. */
export const getCatalogPage = (name: string): ComponentType =>
  createLazyComponent(() => loadPage(name), <SceneLoading />);

import type { Picture } from '~/platform/camera/types';

/** In pixels of the picture. */
export type TextArea = {
  readonly left: number;
  readonly top: number;
  readonly width: number;
  readonly height: number;
};

export type TextBlock = { readonly text: string; readonly area: TextArea };

export type TextRecognition = {
  isSupported(): Promise<boolean>;
  /** Reads numbers, "+" and "<". Where reading takes long, only those in the given area. */
  readNumbers(picture: Picture, area: TextArea): Promise<readonly TextBlock[]>;
};

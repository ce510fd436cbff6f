export type PickedFile = {
  uri: string;
  name?: string;
  type?: string;
  /** In bytes. */
  size?: number;
  base64?: string;
};

/** Each gives null when the customer picks nothing. */
export type FilePicker = {
  pickImage(options?: { base64?: boolean }): Promise<PickedFile | null>;
  pickDocument(): Promise<PickedFile | null>;
};

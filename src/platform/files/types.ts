export type UploadFile = { uri: string; name: string; type?: string };

/** Adds a picked file to a form that is about to be sent. */
export type AppendFile = (form: FormData, field: string, file: UploadFile) => Promise<void>;

/** The system's share sheet. The address is a web address, or a data URI that goes as a file. */
export type ShareRequest = { url: string; title?: string; fileName?: string };

export type Sharing = { share(request: ShareRequest): Promise<void> };

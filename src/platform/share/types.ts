export type SharedFile = { uri: string; name: string; type: 'application/pdf' | 'image/png' };

/** The bank's own host for pictures and documents. The app asks the content service that it talks to for them. */
export const CONTENT_HOST = 'https://content.kivbank.example';

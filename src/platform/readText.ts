export const readText = (response: Response): Promise<string> => response.text();

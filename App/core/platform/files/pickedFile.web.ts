export const pickedFile = {
  /** Never needed: the browser's file chooser always tells the size itself. */
  size: (): number => 0,
  async base64(uri: string): Promise<string> {
    const bytes = await (await fetch(uri)).blob();
    return new Promise((resolve, reject) => {
      const reader = new FileReader();
      reader.onerror = () => reject(reader.error);
      // The result begins with "data:image/png;base64,", which is removed.
      reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,/, ''));
      reader.readAsDataURL(bytes);
    });
  },
};

export const pickedFile = {
  /** The browser's file chooser always tells it. */
  size: (): number => 0,
  async base64(uri: string): Promise<string> {
    const bytes = await (await fetch(uri)).blob();
    return new Promise((resolve, reject) => {
      const reader = new FileReader();
      reader.onerror = () => reject(reader.error);
      // "data:image/png;base64," and then the content.
      reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,/, ''));
      reader.readAsDataURL(bytes);
    });
  },
};

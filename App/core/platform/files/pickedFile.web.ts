export const pickedFile = {
  /** Never needed, because browsers tell the size themselves. */
  size: (): number => 0,
  async base64(uri: string): Promise<string> {
    const bytes = await (await fetch(uri)).blob();
    return new Promise((resolve, reject) => {
      const reader = new FileReader();
      reader.onerror = () => reject(reader.error);
      // Removes "data:image/png;base64,".
      reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,/, ''));
      reader.readAsDataURL(bytes);
    });
  },
};

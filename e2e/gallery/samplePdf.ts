/** A small PDF document as Base64 text, with one heading on each page. */
export function samplePdf(headings: readonly string[]): string {
  // Objects 1 to 3 are the catalogue, the page tree and the font. Each heading then takes two
  // numbers, page before content: the second heading gets 6 and 7.
  const firstPage = 4;
  const pageReferences = headings.map((_, index) => `${firstPage + 2 * index} 0 R`).join(' ');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Kids [${pageReferences}] /Count ${headings.length} /MediaBox [0 0 595 842] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
    ...headings.flatMap((heading, index) => {
      const drawing = `0 .46 .42 rg 0 742 595 100 re f 0 g BT /F1 28 Tf 48 680 Td (${heading}) Tj ET`;
      return [
        `<< /Type /Page /Parent 2 0 R /Resources << /Font << /F1 3 0 R >> >> /Contents ${firstPage + 2 * index + 1} 0 R >>`,
        `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
      ];
    }),
  ];

  let file = '%PDF-1.4\n';
  let index = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  // The offset is noted before the object is added, so it points at the object's first byte.
  // Characters count as bytes here, which holds for the one-byte text that btoa accepts.
  for (const [place, object] of objects.entries()) {
    index += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${place + 1} 0 obj\n${object}\nendobj\n`;
  }
  return btoa(
    `${file}${index}trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF`,
  );
}
